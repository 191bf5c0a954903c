// On phones a screen that slides in takes no touches yet.

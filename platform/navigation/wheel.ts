// Phones have no wheel, and no room beside the app.

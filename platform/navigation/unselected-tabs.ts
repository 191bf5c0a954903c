// Phones take the tabs that aren't selected out of view by themselves.

// Phones have a back gesture or key, which the navigators serve.

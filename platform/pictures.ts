// The picture loaders of phones decide by themselves when they try again.

import './initialise';
import './app';

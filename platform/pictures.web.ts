import { afterReconnection } from './reconnection.web';

/**
 * React Native loads each picture of a browser through one of these and shows nothing when it fails. This one
 * loads again when there is a connection, unless nobody waits for the picture any more.
 */
class PatientImage extends Image {
  constructor(width?: number, height?: number) {
    super(width, height);
    this.addEventListener('error', () => afterReconnection(this.loadAgain));
  }

  private loadAgain = () => {
    if (!this.onload) return;
    const { src } = this;
    // Safari doesn't ask again for the address that has just failed.
    this.removeAttribute('src');
    this.src = src;
  };
}

window.Image = PatientImage;

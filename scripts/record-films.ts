/**
 * Records the films of the demo shop anew: `npx node scripts/record-films.ts`, or with the names of some after it to
 * record only those. Each leads a camera over the picture of a range.
 */

import { mkdir, writeFile } from 'node:fs/promises';
import { launchBrowser } from '../journeys/browser.ts';
import { startServer } from '../sandbox/server.ts';

const folder = new URL('../sandbox/films/', import.meta.url);
const ranges = ['tempo', 'ridge', 'breeze'];

/** Runs in the browser, which has the recorder. */
async function recordFilm(picture: string): Promise<string> {
  /** Where the camera begins and ends, as the middle of what it sees and its share of the picture's width. */
  const shots = [
    { from: { x: 0.5, y: 0.5, share: 1 }, to: { x: 0.5, y: 0.42, share: 0.82 } },
    { from: { x: 0.27, y: 0.26, share: 0.5 }, to: { x: 0.73, y: 0.26, share: 0.5 } },
    { from: { x: 0.5, y: 0.42, share: 0.82 }, to: { x: 0.5, y: 0.5, share: 1 } },
  ];
  const shotLength = 2000;
  const fade = 300;

  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = picture;
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: 800, height: 1000 });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser has no canvas');

  const drawShot = (index: number, progress: number, opacity: number) => {
    const shot = shots[index];
    if (!shot) return;
    const at = (name: 'x' | 'y' | 'share') => shot.from[name] + (shot.to[name] - shot.from[name]) * progress;
    const width = image.width * at('share');
    const height = image.height * at('share');
    const left = image.width * at('x') - width / 2;
    const top = image.height * at('y') - height / 2;
    context.globalAlpha = opacity;
    context.drawImage(image, left, top, width, height, 0, 0, canvas.width, canvas.height);
  };

  const recorder = new MediaRecorder(canvas.captureStream(30), {
    mimeType: 'video/mp4; codecs="avc1.640028"',
    videoBitsPerSecond: 1_800_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  drawShot(0, 0, 1);
  recorder.start();
  const start = performance.now();
  await new Promise<void>((resolve) => {
    const drawFrame = () => {
      const time = performance.now() - start;
      const index = Math.floor(time / shotLength);
      if (index >= shots.length) return resolve();
      const within = time % shotLength;
      // The last shot goes on while the next one comes.
      if (within < fade) drawShot(index - 1, 1, 1);
      drawShot(index, within / shotLength, index > 0 ? Math.min(1, within / fade) : 1);
      requestAnimationFrame(drawFrame);
    };
    drawFrame();
  });
  await new Promise((resolve) => {
    recorder.onstop = resolve;
    recorder.stop();
  });

  const reader = new FileReader();
  await new Promise((resolve) => {
    reader.onload = resolve;
    reader.readAsDataURL(new Blob(parts));
  });
  return String(reader.result).replace(/^.*,/, '');
}

const asked = process.argv.slice(2);
const server = await startServer();
const browser = await launchBrowser();
const page = await browser.newPage({ baseURL: server.url });
await page.goto('/images/stories/tempo.jpg');
await mkdir(folder, { recursive: true });
for (const range of ranges.filter((name) => asked.length === 0 || asked.includes(name))) {
  const film = await page.evaluate(recordFilm, `/images/stories/${range}.jpg`);
  await writeFile(new URL(`${range}.mp4`, folder), Buffer.from(film, 'base64'));
}
await browser.close();
server.close();

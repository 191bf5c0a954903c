/*
 * Draws map tiles as SVG from the coastlines of `world-atlas`. An atlas is read once, projected
 * onto a square of side 1 and kept as islands with their bounds. For each tile, the islands that
 * touch it are picked by those bounds, then scaled, shifted and clipped to its 256 pixels.
 */
import { readFile } from 'node:fs/promises';
import { geoIdentity, geoPath } from 'd3-geo';
import type { Polygon } from 'geojson';
import { Hono } from 'hono';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { Service } from '../service.ts';

const SIZE = 256;

interface Island {
  shape: Polygon;
  bounds: [leftTop: [number, number], rightBottom: [number, number]];
}

/** On a square map of the world with sides of 1. It ends before the poles, which are infinitely far away. */
function project([longitude = 0, latitude = 0]: number[]): number[] {
  // Longitude 0 and latitude 0 land at 0.5, 0.5, and longitude 90 at 0.75. The second number grows
  // southwards, as in SVG.
  const angle = (Math.max(-85, Math.min(85, latitude)) * Math.PI) / 180;
  return [longitude / 360 + 0.5, 0.5 - Math.asinh(Math.tan(angle)) / (2 * Math.PI)];
}

async function readIslands(name: string): Promise<Island[]> {
  const file = new URL(import.meta.resolve(`world-atlas/${name}.json`));
  const atlas: Topology<{ land: GeometryCollection }> = JSON.parse(await readFile(file, 'utf8'));
  const { features } = feature(atlas, atlas.objects.land);
  return features
    .flatMap(({ geometry }) => (geometry.type === 'MultiPolygon' ? geometry.coordinates : []))
    .map((rings) => {
      const shape: Polygon = { type: 'Polygon', coordinates: rings.map((ring) => ring.map(project)) };
      // Worked out once here, in the units of the square map, so that one set of bounds serves
      // every zoom.
      return { shape, bounds: geoPath().bounds(shape) };
    });
}

/**
 * Keeps the promise, so tiles asked for together wait for the same reading.
 */
const lands: Record<string, Promise<Island[]> | undefined> = {};

/** From near by, a coarse coast would leave shops standing in the water; from far away, a fine one takes long. */
function islandsAt(zoom: number): Promise<Island[]> {
  const name = zoom < 8 ? 'land-50m' : 'land-10m';
  lands[name] ??= readIslands(name);
  return lands[name];
}

async function drawTile(zoom: number, x: number, y: number): Promise<string> {
  const count = 2 ** zoom;
  // At zoom 1 the world is 512 pixels wide. For x = 1 it moves left by 256, so a point at 0.75
  // lands at 384 - 256 = 128. Clipping one pixel outside the tile keeps the cut edges out of
  // sight.
  const cut = geoIdentity()
    .scale(SIZE * count)
    .translate([-SIZE * x, -SIZE * y])
    .clipExtent([
      [-1, -1],
      [SIZE + 1, SIZE + 1],
    ]);
  const draw = geoPath(cut).digits(1);
  // Bounds times `count` are in tiles, and this tile reaches from x to x + 1.
  const isOnTile = ({ bounds: [[west, north], [east, south]] }: Island) =>
    west * count < x + 1 && east * count > x && north * count < y + 1 && south * count > y;
  const coasts = (await islandsAt(zoom)).filter(isOnTile).map(({ shape }) => draw(shape) ?? '');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
<pattern id="streets" width="64" height="64" patternUnits="userSpaceOnUse">
<path fill="#f2eee6" d="M0 0h64v64H0z"/><path stroke="#fff" stroke-width="6" d="M0 0h64M0 0v64"/></pattern>
<path fill="#cde2ea" d="M0 0h${SIZE}v${SIZE}H0z"/>
<path fill="${zoom < 12 ? '#f2eee6' : 'url(#streets)'}" d="${coasts.join('')}"/></svg>`;
}

/** The pictures that a browser's map is made of: land and sea and, from near by, streets. */
export const tiles: Service = {
  name: 'tiles',
  paths: ['/tiles'],
  app: new Hono().get('/tiles/:zoom{[0-9]+}/:x{[0-9]+}/:file{[0-9]+\\.svg}', async (c) => {
    const { zoom, x, file } = c.req.param();
    // `parseInt` stops at the dot, so `5.svg` gives 5.
    const tile = await drawTile(Number(zoom), Number(x), Number.parseInt(file, 10));
    return c.body(tile, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' });
  }),
};

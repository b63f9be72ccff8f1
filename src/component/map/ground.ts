/*
 * Puts the lowest layer on a Leaflet map. With a tile URL, that is an ordinary tile layer and
 * nothing else. Without one, it is a grid of empty `div` tiles, styled through CSS classes, with
 * the rough shores below smoothed and drawn over it as one shape.
 */
import { GridLayer, type LatLngTuple, type Map as LeafletMap, polygon, tileLayer } from 'leaflet';

/** Rough outlines of lakes and the Yangtze around Suzhou and Hangzhou. */
const waters: LatLngTuple[][] = [
  // 太湖
  [
    [31.53, 120.12],
    [31.54, 120.19],
    [31.5, 120.24],
    [31.44, 120.25],
    [31.41, 120.3],
    [31.36, 120.36],
    [31.3, 120.37],
    [31.25, 120.36],
    [31.21, 120.42],
    [31.19, 120.5],
    [31.14, 120.5],
    [31.08, 120.44],
    [31.03, 120.42],
    [31.03, 120.47],
    [31.08, 120.52],
    [31.11, 120.57],
    [31.06, 120.59],
    [30.99, 120.55],
    [30.95, 120.46],
    [30.94, 120.3],
    [30.93, 120.14],
    [30.99, 120.02],
    [31.08, 119.95],
    [31.18, 119.91],
    [31.28, 119.94],
    [31.36, 120.02],
    [31.44, 120.04],
  ],
  // 阳澄湖
  [
    [31.39, 120.73],
    [31.44, 120.72],
    [31.48, 120.75],
    [31.47, 120.79],
    [31.49, 120.83],
    [31.44, 120.85],
    [31.39, 120.84],
    [31.37, 120.79],
  ],
  // 金鸡湖
  [
    [31.325, 120.69],
    [31.328, 120.704],
    [31.32, 120.713],
    [31.305, 120.716],
    [31.293, 120.71],
    [31.293, 120.695],
    [31.304, 120.686],
    [31.316, 120.685],
  ],
  // 独墅湖
  [
    [31.288, 120.69],
    [31.287, 120.708],
    [31.276, 120.718],
    [31.262, 120.714],
    [31.252, 120.7],
    [31.26, 120.687],
    [31.275, 120.683],
  ],
  // 长江
  [
    [31.94, 120.0],
    [31.94, 120.25],
    [31.98, 120.42],
    [32.05, 120.55],
    [32.04, 120.72],
    [31.93, 120.83],
    [31.8, 120.98],
    [31.75, 121.1],
    [31.66, 121.25],
    [31.5, 121.42],
    [31.37, 121.6],
    [31.5, 121.7],
    [31.63, 121.45],
    [31.78, 121.27],
    [31.85, 121.1],
    [32.0, 120.92],
    [32.09, 120.76],
    [32.1, 120.55],
    [32.04, 120.4],
    [31.99, 120.25],
    [31.99, 120.0],
  ],
  // 西湖
  [
    [30.262, 120.135],
    [30.264, 120.15],
    [30.252, 120.16],
    [30.238, 120.157],
    [30.232, 120.143],
    [30.242, 120.133],
  ],
];

/** Cuts the corners of a closed line. */
const rounded = (line: LatLngTuple[]) =>
  line.flatMap(([latitude, longitude], index): LatLngTuple[] => {
    // The remainder joins the last point to the first, so the closing edge is cut like the others.
    const [nextLatitude, nextLongitude] = line[(index + 1) % line.length] as LatLngTuple;
    // The point that lies `part` of the way along the edge. From [31.39, 120.73] to [31.44,
    // 120.72], a quarter gives [31.4025, 120.7275] and three quarters give [31.4275, 120.7225].
    const towards = (part: number): LatLngTuple => [
      latitude + (nextLatitude - latitude) * part,
      longitude + (nextLongitude - longitude) * part,
    ];
    // The corner itself is dropped and each edge leaves two points, so every pass doubles the
    // line's length: three passes turn 6 points into 48.
    return [towards(0.25), towards(0.75)];
  });

/**
 * Leaflet sizes and positions the tiles that `createTile` returns, so they need only a class.
 */
const Paper = GridLayer.extend({
  createTile() {
    const tile = document.createElement('div');
    tile.className = 'map-paper';
    return tile;
  },
});

/** Adds the map's background: tiles, or a plain grid with lakes and the Yangtze. */
export function addGround(map: LeafletMap, tiles: string) {
  if (tiles) {
    tileLayer(tiles, { maxZoom: 19 }).addTo(map);
    return;
  }
  new Paper().addTo(map);
  // Each shore sits in an array of its own, which makes it a separate polygon. In a flat list of
  // rings, Leaflet would treat those after the first as holes in it. The tile pane keeps the water
  // below the map's other polygons and its markers.
  polygon(
    waters.map((shore) => [rounded(rounded(rounded(shore)))]),
    { pane: 'tilePane', className: 'map-water', interactive: false, smoothFactor: 0.5 },
  ).addTo(map);
}

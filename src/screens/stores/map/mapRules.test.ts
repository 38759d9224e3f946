/*
 * Checks the map's arithmetic without a map: the first region, and the way from a cluster to the
 * zoom level that splits it.
 */
import { clusterStores, firstRegion, regionAt, zoomOf } from './mapRules';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

// The spans follow from the longitudes: 0.3 degrees to the nearest store times 2.5 is 0.75, and 3
// degrees between two stores times 1.5 is 4.5. A single store has no distance, yet its region
// needs a width.
test.each([
  ['the shopper and the nearest store', [at(-20, -40), at(-23.1, -46.3)], at(-23, -46), 0.75],
  ['two stores', [at(-23, -46), at(-22, -43)], undefined, 4.5],
  ['a single store', [at(-23, -46)], undefined, 0.02],
])('the map opens on %s', (_, stores, position, span) =>
  expect(firstRegion(stores, position)).toMatchObject({ ...position, longitudeDelta: expect.closeTo(span) }),
);

test('a cluster knows the zoom level at which it splits', () => {
  const markersAt = clusterStores([at(-23, -46), at(-23.001, -46.001), at(-10, -40)]);
  const cluster = markersAt(5).find((marker) => 'count' in marker)!;
  expect([markersAt(5).length, cluster.count]).toEqual([2, 2]);
  // Goes the same way as a press on a bubble: from the expansion zoom to a region and back to a
  // zoom level, where the pair has to be apart.
  expect(markersAt(zoomOf(regionAt(cluster.point, cluster.expansionZoom, 390), 390))).toHaveLength(3);
});

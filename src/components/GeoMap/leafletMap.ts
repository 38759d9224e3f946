import { control, gridLayer, latLngBounds, map as createMap, tileLayer, type Map as LeafletMap } from 'leaflet';
import { translate } from '@/translations';
import type { MapRegion } from '@/utils/geo';
import { readTag } from '@/utils/readTag';

// The CSS that Leaflet needs, in the app's style. Importing its own stylesheet would add it to every page.
const styleElement = document.createElement('style');
styleElement.textContent = `
.leaflet-container{overflow:hidden;touch-action:none;background:#eef0e6;cursor:grab;outline-offset:-2px;font:12px Poppins,sans-serif;-webkit-tap-highlight-color:transparent}
.leaflet-pane,.leaflet-tile,.leaflet-marker-icon,.leaflet-tile-container,.leaflet-pane>svg,.leaflet-layer{position:absolute;left:0;top:0;user-select:none}
.leaflet-tile{visibility:hidden}.leaflet-tile-loaded{visibility:inherit}
.leaflet-tile-container,.leaflet-pane>svg,.leaflet-marker-icon{pointer-events:none}
.leaflet-marker-icon.leaflet-interactive{pointer-events:auto;cursor:pointer}
.leaflet-tile-pane{z-index:2}.leaflet-overlay-pane,.leaflet-map-pane{z-index:4}.leaflet-marker-pane{z-index:6}
.leaflet-zoom-animated{transform-origin:0 0}
.leaflet-zoom-anim .leaflet-zoom-animated{transition:transform .25s cubic-bezier(0,0,.25,1)}
.leaflet-top,.leaflet-bottom{position:absolute;z-index:8;margin:12px}
.leaflet-top{top:0}.leaflet-bottom{bottom:0}.leaflet-left{left:0}.leaflet-right{right:0}
.leaflet-bar{border-radius:8px;background:#fff;box-shadow:0 1px 4px #0004}
.leaflet-bar a{display:block;width:44px;font-size:22px;line-height:44px;text-align:center;text-decoration:none;color:#222}
.leaflet-bar a.leaflet-disabled{color:#bbb}
.leaflet-control-scale-line,.leaflet-control-attribution{box-sizing:border-box;padding:0 4px;background:#fffc;color:#333;white-space:nowrap}
.leaflet-control-scale-line{border:2px solid #666;border-top:0}
.map-ground .leaflet-tile{background:linear-gradient(#fff 7px,#0000 0) 0 0/256px 256px,linear-gradient(90deg,#fff 7px,#0000 0) 0 0/256px 256px,linear-gradient(#fafaf5 3px,#0000 0) 0 2px/64px 64px,linear-gradient(90deg,#fafaf5 3px,#0000 0) 0 2px/64px 64px,linear-gradient(#d5e6c8,#d5e6c8) 133px 69px/61px 61px no-repeat,#e6e7df}`;
document.head.append(styleElement);

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

/** Moves by centre and zoom: on the screen, the middle of the bounds isn't quite their middle in degrees. */
export const showRegion = (map: LeafletMap, region: MapRegion, animate: boolean) =>
  map.setView([region.latitude, region.longitude], map.getBoundsZoom(boundsOf(region)), { animate });

export function regionOf(map: LeafletMap): MapRegion {
  const { lat, lng } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/**
 * Opens a map with a plain background and, if the build configures any, the retailer's tiles on top. Where tiles fail
 * to load, the background shows.
 */
export function openMap(element: HTMLElement, region: MapRegion, hasScale: boolean) {
  const map = createMap(element, {
    minZoom: 2,
    maxZoom: 19,
    zoomSnap: 0.25,
    zoomControl: false,
    attributionControl: false,
    fadeAnimation: false,
    // Leaflet's own resize listener would shrink the map of a hidden screen to nothing.
    trackResize: false,
  });
  showRegion(map, region, false);
  gridLayer({ className: 'map-ground' }).addTo(map);

  const tiles = readTag('MAP_TILES_URL');
  if (tiles) {
    control.attribution({ prefix: false, position: 'bottomleft' }).addTo(map);
    tileLayer(tiles, { maxZoom: 19, attribution: readTag('MAP_TILES_CREDIT') ?? undefined }).addTo(map);
  }
  const [zoomInTitle, zoomOutTitle] = [
    translate('component.map_view.zoom_in'),
    translate('component.map_view.zoom_out'),
  ];
  control.zoom({ position: 'topright', zoomInTitle, zoomOutTitle }).addTo(map);
  if (hasScale) control.scale({ imperial: false }).addTo(map);
  return map;
}

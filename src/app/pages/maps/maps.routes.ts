import type { Routes } from '@angular/router';

/** Below /tabs/home: maps and the weather. */
export const mapsRoutes: Routes = [
  { path: 'supermap', loadComponent: () => import('./supermap/supermap.page').then((m) => m.SupermapPage) },
  { path: 'poi-map', loadComponent: () => import('./poi-map/poi-map.page').then((m) => m.PoiMapPage) },
  { path: 'map', loadComponent: () => import('./resort-map/map.page').then((m) => m.MapPage) },
  { path: 'categories', loadComponent: () => import('./resort-map/categories.page').then((m) => m.CategoriesPage) },
  { path: 'weather', loadComponent: () => import('./weather/weather.page').then((m) => m.WeatherPage) },
];

import {
  afterNextRender,
  Component,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  Injector,
  input,
  output,
  runInInjectionContext,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { settings } from '../../../../environments/settings';
import type { Position } from '../../../models/position';
import { StrokeService } from '../../../services/utils/view/stroke.service';
import { FailureNoteComponent } from '../../page/failure-note/failure-note.component';
import type { LeafletMap } from './leaflet-map';
import type { MapOverlay, MapPin, MapTiles } from './map-layers';

/**
 * Every map of the app. The map exists only while the view takes up room on the screen: a covered page has none,
 * and gets a new one when it is back on top.
 */
@Component({
  selector: 'app-map-view',
  imports: [FailureNoteComponent, TranslatePipe],
  template: `
    <div #frame class="map-view" role="region" [attr.aria-label]="'general.map' | translate"></div>
    <small class="map-view-credit">{{ tiles().credit }}</small>
    @if (hasFailed()) {
      <app-failure-note (retry)="update()" />
    }
  `,
  styleUrl: './map-view.component.css',
  // Leaflet creates its own DOM elements.
  encapsulation: ViewEncapsulation.None,
})
export class MapViewComponent {
  /** The map moves to each new centre. */
  readonly center = input.required<Position>();
  readonly pins = input.required<readonly MapPin[]>();
  readonly overlay = input<MapOverlay>();
  /** These three are read when a map is made. */
  readonly zoom = input.required<number>();
  readonly tiles = input<MapTiles>(settings.map);
  readonly zoomButtons = input(true);

  readonly zoomChange = output<number>();

  private readonly destroyRef = inject(DestroyRef);
  private readonly injector = inject(Injector);

  private readonly frame = viewChild.required<ElementRef<HTMLElement>>('frame');
  private readonly map = signal<LeafletMap | undefined>(undefined);
  /** Unlike an effect, it also runs while the page is covered. */
  private readonly size = new ResizeObserver(() => void this.update());
  /** The library couldn't be loaded. */
  protected readonly hasFailed = signal(false);

  constructor() {
    effect(() => this.map()?.panTo(this.center()));
    effect(() => this.map()?.showOverlay(this.overlay()));
    effect(() => this.map()?.showPins(this.pins()));

    const strokes = inject(StrokeService);
    afterNextRender(() => {
      strokes.keep(this.frame().nativeElement);
      this.size.observe(this.frame().nativeElement);
    });
    this.destroyRef.onDestroy(() => {
      this.size.disconnect();
      this.remove();
    });
  }

  flyTo(position: Position, zoom: number): void {
    this.map()?.flyTo(position, zoom);
  }

  /** Makes, resizes or removes the map, as the view's size demands. */
  protected async update(): Promise<void> {
    const element = this.frame().nativeElement;
    if (!element.clientWidth) return this.remove();
    if (this.map()) return this.map()?.resize();

    const library = await import('./leaflet-map').catch(() => undefined);
    this.hasFailed.set(!library);
    if (!library || this.map() || this.destroyRef.destroyed || !element.clientWidth) return;
    const start = {
      tiles: this.tiles(),
      center: this.center(),
      zoom: this.zoom(),
      zoomButtons: this.zoomButtons(),
      onZoom: (zoom: number) => this.zoomChange.emit(zoom),
    };
    this.map.set(runInInjectionContext(this.injector, () => new library.LeafletMap(element, start)));
    // The map may have measured a size that lasted for less than a frame, which the observer never saw: let it report afresh.
    this.size.unobserve(element);
    this.size.observe(element);
  }

  private remove(): void {
    this.map()?.remove();
    this.map.set(undefined);
  }
}

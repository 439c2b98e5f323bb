/*
 * A tap passes through insideShipButton, which lets other captions through at once and otherwise
 * asks PemmoryApiService whether the device is aboard. Aboard, the ship's node links are fetched,
 * kept in this service and handed to NodeLinksService before the tile may open. Ashore, or after a
 * failure, the guest gets an alert and the answer is false.
 */
import { inject, Service } from '@angular/core';
import { Router } from '@angular/router';
import { firstValueFrom } from 'rxjs';
import type { NodeLinkResult } from '../../../models/node-link';
import { recordsOf, textOf } from '../../../models/records';
import { NodeLinksService } from '../../api/node-links.service';
import { PemmoryApiService } from '../../api/pemmory-api.service';
import { isPathSegment } from '../backend/addresses';
import { AlertService } from '../dialogs/alert.service';
import { currentPage } from '../routing/current-page';

const ON_BOARD_TILE = 'during my cruise';

/** Lets the cruise line's on-board tile open only on the ship's network, and there with the ship's own node links. */
@Service()
export class PemmoryWifiHandlerService {
  private readonly alerts = inject(AlertService);
  private readonly cruise = inject(PemmoryApiService);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly router = inject(Router);

  /**
   * Kept for later taps; an empty list counts as not loaded and is fetched again.
   */
  private nodeLinksInShip?: NodeLinkResult;
  private isChecking = false;

  /** Whether a tapped home tile may open. A tap during a check doesn't, nor does one that the guest has moved on from. */
  async insideShipButton(caption?: string): Promise<boolean> {
    if (caption?.toLowerCase() !== ON_BOARD_TILE) return true;
    if (this.isChecking) return false;
    this.isChecking = true;
    const page = currentPage(this.router);
    // A rejected request becomes a value here, so the flag is released below and a failure doesn't
    // block later taps.
    const links = await this.shipLinks().catch(() => 'failed' as const);
    this.isChecking = false;
    if (currentPage(this.router) !== page) return false;

    if (links === 'ashore') {
      this.alerts.presentAlertMessage(
        'Available on-board only',
        'To access useful information about your cruise, please connect your device to the ship’s wireless network',
      );
    } else if (links === 'failed') this.alerts.presentAlertMessage('Error', 'Error getting content. Please try again later');
    else this.nodeLinks.substitute(links);
    // The links are an object, while 'ashore' and 'failed' are strings and give false.
    return typeof links === 'object';
  }

  private async shipLinks(): Promise<NodeLinkResult | 'ashore' | 'failed'> {
    const ship = await firstValueFrom(this.cruise.getShip());
    if (!ship?.inShip) return 'ashore';
    if (!this.nodeLinksInShip?.result.length) await this.setInShipNodeLinks(textOf(ship.hotelId));
    return this.nodeLinksInShip ?? 'failed';
  }

  private async setInShipNodeLinks(hotelId: string): Promise<void> {
    // An id that isn't a path segment makes no request and leaves the field as it was, so
    // shipLinks answers 'failed' if nothing was loaded before.
    const reply = isPathSegment(hotelId) && (await firstValueFrom(this.nodeLinks.fetchNodeLinks(hotelId)));
    if (reply) this.nodeLinksInShip = { result: recordsOf(reply.result) };
  }
}

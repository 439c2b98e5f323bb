/*
 * Loads the guest's statement and hands it to the template in a form ready for display. The card
 * number leads to the request, and deconstructResult turns the reply into rows of text, so no
 * formatting is done in the component.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { map, switchMap } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { PemmoryApiService } from '../../../../services/api/pemmory-api.service';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { injectCardNumber } from '../card-number';
import { deconstructResult } from './statement';
import { StatementTableComponent } from './statement-table.component';

/** The guest's on-board account: charges, excursions, payments and drinking packages. */
@Component({
  selector: 'app-my-balance',
  imports: [IonContent, LoadStateComponent, PageHeaderComponent, SkeletonComponent, StatementTableComponent, TranslatePipe],
  templateUrl: './my-balance.component.html',
  styleUrl: './my-balance.component.css',
})
export class MyBalanceComponent {
  protected readonly caption = injectUrlText('caption');

  private readonly cruise = inject(PemmoryApiService);
  private readonly cardNumber = injectCardNumber();

  protected readonly statements = rxResource({
    // switchMap drops a running request if a new card number arrives. viewStatements is passed on
    // without its object, so it must remain a function that does not rely on how it is called for
    // its this.
    stream: () => this.cardNumber.pipe(switchMap(this.cruise.viewStatements), map(deconstructResult)),
  });
}

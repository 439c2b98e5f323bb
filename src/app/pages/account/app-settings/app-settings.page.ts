import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonNote } from '@ionic/angular/ion-note';
import { environment } from '../../../../environments/environment';
import { ImageHeaderComponent } from '../../../components/page/image-header/image-header.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { UserService } from '../../../services/api/user.service';
import { AccountDeletionService } from '../../../services/utils/account/account-deletion.service';
import { LegalDocumentsService } from '../../../services/utils/account/legal-documents.service';
import { appVersion } from '../../../services/utils/device/app-version';

const { sideBar } = environment.hotelEnvironment.config;

@Component({
  selector: 'app-app-settings',
  imports: [ImageHeaderComponent, IonContent, IonItem, IonList, IonNote, PageHeaderComponent],
  template: `
    <app-page-header [overlay]="true" />
    <ion-content>
      <app-image-header [image]="picture" [hideLogo]="true"><h1>App Settings</h1></app-image-header>
      <ion-list lines="full">
        <ion-item button [detail]="true" (click)="documents.open('privacy')">Privacy</ion-item>
        <ion-item>
          App version:
          <ion-note slot="end">{{ version() }}</ion-note>
        </ion-item>
        @if (canDelete()) {
          <ion-item button [detail]="true" (click)="deletion.onAccountDeletion()">Delete account</ion-item>
        }
      </ion-list>
    </ion-content>
  `,
  styles: `
    ion-note {
      color: var(--app-muted);
    }
  `,
})
export class AppSettingsPage {
  protected readonly documents = inject(LegalDocumentsService);
  protected readonly deletion = inject(AccountDeletionService);
  private readonly users = inject(UserService);

  protected readonly picture = `${environment.assetsSrc}_globalAssets/appSettingsImageHeader.jpg`;
  protected readonly version = signal('');
  private readonly guest = toSignal(this.users.userInfo, { requireSync: true });
  /** A guest who logged in with a room number has no account to delete. */
  protected readonly canDelete = computed(() => {
    const guest = this.guest();
    return !!guest && guest.loginType !== 'room' && !sideBar?.hideAccountDelete;
  });

  constructor() {
    void appVersion().then((version) => this.version.set(version));
  }
}

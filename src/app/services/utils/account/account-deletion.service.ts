import { inject, Service } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { UserService } from '../../api/user.service';
import { AlertService } from '../dialogs/alert.service';
import { SenderService } from '../forms/sender.service';
import { SideMenuService } from '../view/side-menu.service';

const { redirectAfterLogout = '/sign-in' } = environment.hotelEnvironment.config.sideBar ?? {};

/** Deletes the guest's account after a confirmation. */
@Service()
export class AccountDeletionService {
  private readonly alerts = inject(AlertService);
  private readonly sender = inject(SenderService);
  private readonly sideMenu = inject(SideMenuService);
  private readonly users = inject(UserService);

  onAccountDeletion(): void {
    void this.alerts.presentAlertConfirm(
      'Are you sure you want to delete your account?',
      'Your booking details will no longer be available.',
      [
        { text: 'Cancel', role: 'cancel' },
        { text: 'DELETE', handler: () => this.delete() },
      ],
    );
  }

  private delete(): void {
    void this.sideMenu.close();
    const submission = this.sender.begin();
    this.sender
      .submit(this.users.deleteAccount({}), {
        submission,
        creates: 'deletion',
        refusal: { when: (reply) => reply?.[0]?.success !== true },
      })
      .subscribe(() => {
        this.sender.tell(submission, 'Success', 'Your account has been successfully deleted.');
        this.users.logout(redirectAfterLogout).subscribe();
      });
  }
}

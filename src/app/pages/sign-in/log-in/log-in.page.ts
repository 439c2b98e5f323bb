import { Component, inject, input, signal } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { PageHeaderComponent } from '../../../components/page-header/page-header.component';
import { environment } from '../../../../environments/environment';
import type { LoginForm } from '../../../models/login';
import { UserService } from '../../../services/api/user.service';

const { global, login = {} } = environment.hotelEnvironment.config;

@Component({
  selector: 'app-log-in',
  imports: [IonButton, IonCheckbox, IonContent, IonInput, PageHeaderComponent, ReactiveFormsModule, TranslatePipe],
  templateUrl: './log-in.page.html',
  styleUrl: './log-in.page.css',
})
export class LogInPage {
  private readonly nav = inject(NavController);
  private readonly users = inject(UserService);

  /** Where the guest wanted to go. */
  readonly path = input<string>();

  protected readonly login = login;
  protected readonly form = inject(NonNullableFormBuilder).group({ room: '', surname: '', nickname: '', password: '', remember: false });
  protected readonly failure = signal('');

  protected onLogin(): void {
    const { room, surname, nickname, password, remember } = this.form.getRawValue();
    const request: LoginForm = room
      ? { room, surname, loginType: login.loginRoomTyle ?? 'room' }
      : { nickname, password, loginType: login.loginUserTyle ?? 'user' };
    this.users.logIn(request, remember).subscribe({
      next: ({ state, result }) => {
        if (state === 'loggedIn') void this.nav.navigateRoot(global.redirectAfterLogin ?? this.path() ?? '/');
        else this.failure.set(result.msg ?? '');
      },
      error: (text: string) => this.failure.set(text),
    });
  }
}

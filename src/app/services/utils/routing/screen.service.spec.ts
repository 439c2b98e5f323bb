import { inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { ScreenService } from './screen.service';

const fail = () => {
  throw new Error('broken');
};

it('a screen that doesn’t exist opens nothing, and any other failure is told', async () => {
  const useFactory = () => {
    const router = inject(Router);
    return { navigateForward: (commands: unknown[]) => router.navigate(commands) };
  };
  TestBed.configureTestingModule({
    providers: [provideRouter([{ path: 'broken', canActivate: [fail], children: [] }]), { provide: NavController, useFactory }],
  });
  const screens = TestBed.inject(ScreenService);
  await screens.open('/');
  await screens.open('/nowhere', { id: 7 });
  expect(TestBed.inject(Router).url).toBe('/');
  await expect(screens.open('/broken')).rejects.toThrow('broken');
});

import { TestBed } from '@angular/core/testing';
import { BehaviorSubject } from 'rxjs';
import type { CloudMessage } from '../../../models/cloud-message';
import type { UserInfo } from '../../../models/login';
import { UserService } from '../../api/user.service';
import { PushInbox } from '../../data/push-inbox.service';
import { ShowToastService } from '../dialogs/show-toast.service';
import { LocalStorageService } from '../session/local-storage.service';
import { FirebaseCloudMessagingService } from './firebase-cloud-messaging.service';

describe('the push inbox', () => {
  let stored: readonly CloudMessage[] | undefined;
  let push: FirebaseCloudMessagingService;
  let inbox: PushInbox;
  let userInfo: BehaviorSubject<UserInfo | null>;

  beforeEach(() => {
    stored = undefined;
    localStorage.clear();
    userInfo = new BehaviorSubject<UserInfo | null>(null);
    const store = {
      get: () => Promise.resolve(stored),
      set: async (_key: string, messages: readonly CloudMessage[]) => {
        await Promise.resolve();
        stored = messages;
      },
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: LocalStorageService, useValue: store },
        { provide: ShowToastService, useValue: {} },
        { provide: UserService, useValue: { userInfo } },
      ],
    });
    push = TestBed.inject(FirebaseCloudMessagingService);
    inbox = TestBed.inject(PushInbox);
  });

  const receive = (...titles: string[]) => Promise.all(titles.map((title) => push.setNotifications({ data: { title, b: '0' } })));
  const titles = () => stored?.map(({ title }) => title);
  const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => String(from + i));

  it('loses no change while others are being written', async () => {
    await receive('old');
    const old = inbox.messages()[0]!.cloudMessageId;
    await Promise.all([receive('first'), inbox.remove(old), receive('second')]);
    expect(titles()).toEqual(['second', 'first']);
    await Promise.all([inbox.markClicked(inbox.messages()[1]!.cloudMessageId), receive('third')]);
    expect(inbox.messages().map(({ title, isClicked }) => [title, isClicked])).toEqual([
      ['third', false],
      ['second', false],
      ['first', true],
    ]);
  });

  it('keeps earlier messages until a run has brought more than ten', async () => {
    await inbox.add({ cloudMessageId: 'x', title: 'earlier run', date: '', isClicked: true });
    await receive(...numbers(1, 10));
    expect(stored).toHaveLength(11);
    await receive('11');
    expect(titles()).toEqual(numbers(2, 11).reverse());
  });

  it('counts what came since it was opened, up to ten', async () => {
    await receive(...numbers(1, 12));
    expect(push.notificationCount()).toBe(10);
    push.markSeen();
    await receive('13');
    expect(push.notificationCount()).toBe(1);
  });

  it('shows and counts what a guest has received only while that guest is logged in', async () => {
    const shown = () => [push.messages().map(({ title }) => title), push.notificationCount()];
    const logIn = (customerId: string) => {
      localStorage.setItem('lastCustomerId', customerId);
      userInfo.next({ customerId });
    };
    // From before receivers were noted.
    stored = [{ cloudMessageId: 'x', title: 'old', date: '', isClicked: true }];
    logIn('1');
    await receive('to Ada');
    expect(shown()).toEqual([['to Ada', 'old'], 1]);
    userInfo.next(null);
    expect(shown()).toEqual([[], 0]);
    await receive('to all');
    expect(shown()).toEqual([['to all'], 1]);
    push.markSeen();
    logIn('1');
    expect(shown()).toEqual([['to all', 'to Ada', 'old'], 1]);
    // The phone brings a message before it has renewed Ada's login.
    localStorage.setItem('rememberMeAction', 'sealed');
    userInfo.next(null);
    await receive('at the start');
    expect(shown()).toEqual([['to all'], 0]);
    logIn('1');
    expect(shown()).toEqual([['at the start', 'to all', 'to Ada', 'old'], 2]);
  });
});

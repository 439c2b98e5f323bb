import { TestBed } from '@angular/core/testing';
import { BehaviorSubject } from 'rxjs';
import { detail, pageTree, service } from '../../../configurations/shared/page-tree';
import type { PushPayload } from '../../../models/cloud-message';
import type { PageTreeDocument } from '../../../models/page-tree';
import { ModalService } from '../dialogs/modal.service';
import { BannerService } from '../navigation/banner.service';
import { InternalNavigationLinksService } from '../navigation/internal-navigation-links.service';
import { NodeNavigator } from '../navigation/node-navigator.service';
import { LinkOpenerService } from '../outside/link-opener.service';
import { ZelmarService } from '../page-tree/zelmar.service';
import { ScreenService } from '../routing/screen.service';
import { PushRedirectionService } from './push-redirection.service';

const document = pageTree({ hotelId: 1, hotelName: 'Calverin' }, { id: 1, tiles: [] }, { 10: detail('Wi-Fi'), 20: service('laundry') });

describe('PushRedirectionService', () => {
  const trees = new BehaviorSubject<PageTreeDocument | null>(document);
  let opened: string[];
  let messages: PushRedirectionService;

  const note =
    (what: string) =>
    (...details: unknown[]) => {
      opened.push([what, ...details.map((detail) => JSON.stringify(detail))].join(' '));
      return Promise.resolve();
    };

  beforeEach(() => {
    opened = [];
    trees.next(document);
    TestBed.configureTestingModule({
      providers: [
        { provide: BannerService, useValue: { fetchTipOfTheDay: note('tip'), fetchOfferOfTheDay: note('offer') } },
        { provide: InternalNavigationLinksService, useValue: { openProduct: note('product') } },
        { provide: LinkOpenerService, useValue: { open: note('link') } },
        { provide: ModalService, useValue: { open: (_modal: unknown, { message }: { message: object }) => note('message')(message) } },
        { provide: NodeNavigator, useValue: { navigateToInternalNode: ({ id }: PushPayload) => note('node')(id) } },
        { provide: ScreenService, useValue: { open: note('screen') } },
        {
          provide: ZelmarService,
          useValue: {
            zelmarConfig: trees,
            getZelmarConfig: () => trees.value,
          },
        },
      ],
    });
    messages = TestBed.inject(PushRedirectionService);
  });

  const holder = 'screen "/tabs/home/scroll-view-holder"';

  it.each<[string, PushPayload, string[]]>([
    ['a message', { b: '0', title: 'Hello', message: '<b>Hi</b>' }, ['message {"title":"Hello","message":"<b>Hi</b>"}']],
    ['a message without words', { b: '0' }, []],
    ['a questionnaire', { b: '3', id: '7' }, ['screen "/feedback" {"id":"7"}']],
    ['an address without its scheme', { b: '6', id: 'x.example/http.pdf' }, ['link "http://x.example/http.pdf" "plain"']],
    ['an address', { b: '6', id: 'https://x.example/' }, ['link "https://x.example/" "plain"']],
    ['a content page behind its message', { b: '10', id: '10', title: 'Wi-Fi' }, ['message {"title":"Wi-Fi"}', 'node "10"']],
    ['a service', { b: '10', id: '20', title: 'Laundry' }, ['node "20"']],
    ['the tip of the day', { b: '10', id: '20', serviceType: 'tipperday' }, ['tip false true']],
    ['the chat', { b: '21', id: '0' }, ['screen "/chat" {}']],
    [
      'a request in the chat',
      { b: '21', id: '5', type: 'Towels' },
      ['screen "/chat" {"requestId":"5","from":"booking","caption":"Towels"}'],
    ],
    ['a category', { b: '22', id: '5', type: '2' }, [`${holder} {"data":"5","viewType":"facility-category","caption":""}`]],
    ['a group', { b: '22', id: 'spa', type: '3' }, ['product "spa" "group"']],
    ['nothing', { b: '99' }, []],
  ])('opens %s', async (_name, data, expected) => {
    await messages.open(data);
    await vi.waitFor(() => expect(opened.toSorted()).toEqual(expected.toSorted()));
  });

  it('waits for the page tree that a message needs when it started the app', async () => {
    trees.next(null);
    const opening = messages.open({ b: '10', id: '20' });
    await messages.open({ b: '10', id: '20', serviceType: 'offerperday' });
    expect(opened).toEqual(['offer false true']);
    trees.next(document);
    await opening;
    expect(opened).toEqual(['offer false true', 'node "20"']);
  });
});

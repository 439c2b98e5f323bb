/*
 * Shows the crew of one department and lets the guest give or withdraw a thumbs-up for each
 * member. The reply is reshaped into a caption, cards and a vote total, all held in the value of
 * one resource. A vote is sent first and changes that value only once the reply confirms it, so
 * the page doesn't show a thumb that was refused.
 */
import { Component, computed, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { personOutline, thumbsUp, thumbsUpOutline } from 'ionicons/icons';
import { map } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import type { CrewMember } from '../../../../models/cruise';
import { recordsOf, textOf } from '../../../../models/records';
import { PemmoryApiService, refusalIn } from '../../../../services/api/pemmory-api.service';
import { UserService } from '../../../../services/api/user.service';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { fullName } from '../../shared/full-name';
import { Outcomes } from '../../shared/outcomes';

/**
 * Turns a crew record into what a card shows. `vote` may be missing or a text: '1' gives true,
 * while '0' and undefined, which becomes NaN, give false. A missing photo stays empty instead of
 * becoming a data address without content.
 */
const cardOf = ({ CrewID, FirstName, LastName, Rank, Photo, vote }: CrewMember) => ({
  id: CrewID,
  name: fullName(FirstName, LastName),
  rank: Rank,
  photo: Photo && `data:image/jpg;base64,${Photo}`,
  hasVote: Number(vote) > 0,
});

/** The members of one department, each with a thumbs-up to give or to withdraw. */
@Component({
  selector: 'app-crew-list',
  imports: [IonContent, IonIcon, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './crew-list.component.html',
  styleUrls: ['../../shared/page.css', './crew-list.component.css'],
})
export class CrewListComponent {
  /** The department's code. */
  readonly category = input<string>();

  private readonly cruise = inject(PemmoryApiService);
  private readonly sender = inject(SenderService);
  private readonly personalId = inject(UserService).getUserInfo()?.room;
  private readonly outcomes = new Outcomes();

  protected readonly icons = { person: personOutline, given: thumbsUp, open: thumbsUpOutline };
  protected readonly crewList = rxResource({
    stream: () =>
      this.cruise.crewListByCategory({ personalId: this.personalId, categoryCode: this.category() }).pipe(
        map((reply) => {
          const crew = recordsOf(reply?.crew);
          // The caption is taken from the first member, as the list is for one department.
          return { caption: textOf(crew[0]?.Department), cards: crew.map(cardOf), totalVotes: reply?.totalVotes };
        }),
      ),
  });
  /**
   * Undefined while loading or after a failure, so that reading it doesn't throw as `value()`
   * would on a failed resource.
   */
  protected readonly shown = computed(() => (this.crewList.hasValue() ? this.crewList.value() : undefined));

  /**
   * Sends the opposite of the present state: a card with a vote sends '0', one without sends '1'.
   */
  protected voteCrewMember(card: ReturnType<typeof cardOf>): void {
    const request = this.cruise.voteCrew({ personalId: this.personalId, votes: [{ CrewId: card.id, Score: card.hasVote ? '0' : '1' }] });
    const submission = this.sender.begin();
    this.sender.submit(request, { submission, failed: this.outcomes.failed }).subscribe((reply) => {
      const refusal = refusalIn(reply);
      // The confirmation must be present as well. A reply that has neither a refusal nor
      // `PostCrewScoreResponse` is an error too, only without a text of its own.
      if (refusal !== undefined || !reply?.response?.PostCrewScoreResponse) return this.outcomes.error(refusal, { submission });
      // Replaces just the voted card, found by identity, and leaves the other cards as the same
      // objects. The old total stays if the reply brings none; a total of 0 is taken over, since
      // `??` skips only null and undefined.
      this.crewList.update(
        (list) =>
          list && {
            ...list,
            cards: list.cards.map((other) => (other === card ? { ...card, hasVote: !card.hasVote } : other)),
            totalVotes: reply.totalVotes ?? list.totalVotes,
          },
      );
    });
  }
}

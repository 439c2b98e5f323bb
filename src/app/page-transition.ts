import { AnimationController } from '@ionic/angular/animation-controller';

const SHIFT = 1.5;
const animations = new AnimationController();

interface PageChange {
  enteringEl: HTMLElement;
  leavingEl: HTMLElement;
  direction?: 'forward' | 'back';
  duration?: number;
}

/** Both pages fade and shift slightly: down when navigating forward, up when navigating back. */
export const pageTransitionAnimation = (_page: HTMLElement, { enteringEl, leavingEl, direction, duration }: PageChange) => {
  const from = direction === 'forward' ? -SHIFT : SHIFT;
  const entering = animations
    .create()
    .addElement(enteringEl)
    .beforeRemoveClass('ion-page-invisible')
    .fromTo('opacity', '0', '1')
    .fromTo('transform', `translateY(${from}%)`, 'translateY(0%)');
  const leaving = animations
    .create()
    .addElement(leavingEl)
    .fromTo('opacity', '1', '0')
    .fromTo('transform', 'translateY(0%)', `translateY(${-from}%)`);
  return animations
    .create()
    .duration(duration || 333)
    .easing('cubic-bezier(0.7,0,0.3,1)')
    .addAnimation([entering, leaving]);
};

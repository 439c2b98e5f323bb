/** How a list moves to a place by itself: gently, unless the guest's phone asks for less motion. */
export const scrolling = (): ScrollBehavior => (matchMedia('(prefers-reduced-motion: reduce)').matches ? 'instant' : 'smooth');

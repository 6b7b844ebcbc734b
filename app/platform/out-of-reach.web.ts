/** Keys pass by what is inert, too. */
export const outOfReach = (hidden: boolean): object => ({ inert: hidden, 'aria-hidden': hidden });

/** Paths shared by outline and solid icons. */

/** Fills a 20x16 viewBox at a stroke width of 2. */
export const heart = 'M10 15L3.17 8.17A4.2 4.2 0 1 1 10 3.54A4.2 4.2 0 1 1 16.83 8.17z';

/** 12 by 12, the earpiece at the upper left. */
export const handset =
  'M2.9.2a1 1 0 0 1 1.2.5l1.3 2.6a1.1 1.1 0 0 1-.2 1.3L4.1 5.6a8.5 8.5 0 0 0 2.3 2.3l1-1.1a1.1 1.1 0 0 1 1.3-.2l2.6 1.3a1 1 0 0 1 .5 1.2l-.6 2a1.1 1.1 0 0 1-1.1.9C4.6 12 0 7.4 0 1.9A1.1 1.1 0 0 1 .9.8z';

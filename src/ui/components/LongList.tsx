/** A list of any length, of which only the rows in view are drawn. */
export { FlashList as LongList } from '@shopify/flash-list';

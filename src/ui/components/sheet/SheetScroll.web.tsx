import { ScrollView, type ScrollViewProps } from 'react-native';

/** See SheetScroll.tsx. Here the sheet's frame decides who gets a touch. */
export const SheetScroll = (props: ScrollViewProps) => (
  <ScrollView tabIndex={0} {...props} style={[{ overscrollBehavior: 'contain' } as object, props.style]} />
);

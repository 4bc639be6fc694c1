/** Android doesn't shrink an application that draws behind the system's bars when the keyboard opens. */
export { KeyboardRoom as ScreenRoom } from '@ui/primitives/KeyboardRoom';

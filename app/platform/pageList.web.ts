import { InteractionManager } from "react-native";

// In react-native-web 0.21 lists wait for idle time to draw more, and Chromium may grant none while a message runs over
// the page. With this they wait no longer.
InteractionManager.setDeadline(10);

// react-native-web 0.21 doesn't tell when a widget has moved, so the list would lose its place and draw the whole page
// at once. Here it grows as its end comes near.
export const pageListProps = {
  disableVirtualization: true,
  maxToRenderPerBatch: 2,
  onEndReachedThreshold: 1,
};

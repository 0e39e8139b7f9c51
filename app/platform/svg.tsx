// A browser draws vectors itself: there the library would only weigh on each start.
export { Circle, default as Svg, Ellipse, Path } from "react-native-svg";

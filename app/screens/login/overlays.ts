// In one piece: what they share would otherwise be loaded at the app's start.
export { LoginModal } from "./LoginModal";
export { ProfileVerification } from "./ProfileVerification";

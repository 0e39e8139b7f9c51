/** Whether a video may begin by itself with its sound on. */
export const mayStartWithSound = () => true;

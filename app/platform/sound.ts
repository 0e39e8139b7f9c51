/** Whether a sound may begin by itself. */
export const maySound = () => true;

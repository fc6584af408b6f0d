/** The camera looks down the pitch, toward +z. Pictures that are turned alike face it squarely. */
export const VIEW = { angleY: 180, angleX: -15 } as const;

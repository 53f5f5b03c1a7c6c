/** The scenes of the main story, in the order of its acts. */
export const MAIN_SCENES: readonly { readonly id: string }[] = [];

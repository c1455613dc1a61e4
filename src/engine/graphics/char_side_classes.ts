/** The place that a portrait comes from on its way to its own; from far back, where none is named. */
const entrances: Record<string, string> = { L: 'FL', LF: 'FL', R: 'FR', CF: 'CB', XF: 'CF', XFD: 'CF' };

/** The style classes of the places where portraits stand. */
export const CharSideClasses = {
  getClassNameFromSide: (side: string): string => `char-model-${side}`,
  getClassNameAppearingFrom: (side: string): string => `char-model-${entrances[side] ?? 'FB'}`,
};

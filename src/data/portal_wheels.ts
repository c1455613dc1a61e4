/** The stones of the portal game, each the number of its sign: as they lie there, and those that open the portal. */
export const portalWheels = { offered: '16527384', right: '35678' };

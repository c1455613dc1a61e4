/** How often a fault is tried: a few times in `npm test`, many times in `npm run endure`. */
export const times = (few: number, many: number): number => (process.env.KESTRUNE_ENDURE ? many : few);

/** Saves find the records of a family by their ID, so each needs one of its own. */
export function idFaults(family: Record<string, { ID?: string | number } | null>, label: string): string[] {
  const seen = new Set<string>(); // as text, since 12 and "12" are the same to a save
  return Object.entries(family).flatMap(([name, record]) => {
    if (!record) return [];
    const ID = String(record.ID ?? '');
    if (!ID) return `${label}${name} doesn't have an 'ID' property!`;
    if (seen.has(ID)) return `${label}${name} has a non-unique 'ID' property: ${ID}`;
    seen.add(ID);
    return [];
  });
}

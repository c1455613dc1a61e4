import { Debug } from './debug';
import { looselyEqual } from './lists';

type Identified = { ID: string | number };

/** Turns the IDs that saves hold back into catalogue records. */
export const ResourceFinder = {
  getResourceByID<T extends Identified>(
    family: Record<string, T | null>,
    ID: string | number | null | undefined,
  ): T | null {
    if (ID == null) return null;
    const record = Object.values(family).find((member) => member && looselyEqual(member.ID, ID));
    if (record) return record;
    Debug.errorMsg(`<p>Could not find resource with ID "<strong>${escapeMarkup(String(ID))}</strong>".</p>`);
    return null;
  },
};

/** An ID comes from a file, so it is shown as text whatever it holds. */
function escapeMarkup(text: string): string {
  return text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);
}

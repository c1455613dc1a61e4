// The notes that this chapter adds to the heroine's notebook; chapter 1's journal.ts explains their form.

export {};

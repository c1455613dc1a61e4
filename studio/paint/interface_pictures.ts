/*
 * Gathers the paths of pictures into one flat list from three sources: the names written out here,
 * the icons, and the achievements' data. Each source gets its own folder, and an achievement
 * yields two files, one of them ending in `-g`, so a new entry in that data lengthens the list by
 * itself.
 */
import { achievements } from '../../src/data/achievements';

/**
 * Names are found as runs without white space, so line breaks and indents are free, but no name
 * may contain a space.
 */
const images = `
  main-menu-bg.jpg QZ-logo.png button_299.png button_299_a.png button_arrow.png social-icons.png social-icons-a.png
  chapters-c1.png chapters-c2.png chapters-c3.png chapters-c4.png chapters-c5.png
  chapters-button-single.png chapters-button-single-a.png chapters-star-overlay.png dev_ad.png tamsel.png
  ui-journal.png ui-alignment.png ui-log.png ui-achiev.png ui-menu.png ui-back.png
  journal_open.png padlock.png paper.png blank.gif pc-line-bg.png pc-line-bg-selected.png
  alignment-pane.png alignment-pane_de.png alignment-pane_ru.png alignment-pane_pt.png alignment-pane_it.png
  al-green.png al-yellow.png al-purple.png al-red.png
  magnifying-glass.png magnifying-glass-a.png exploration_overlay.png
  ana-bg.png ana-blue.png ana-blue_ru.png ana-red.png ana-red_ru.png
  portal-1.png portal-2.png portal-3.png portal-4.png portal-5.png portal-6.png portal-7.png portal-8.png`;

/** What a device shows of the game before it runs. */
const icons = 'icon-192.png icon-512.png icon-maskable-512.png splash.jpg';

/** Every picture that belongs to no chapter. */
export const interfacePictures = [
  ...images.match(/\S+/g)!.map((name) => `resources/images/${name}`),
  ...icons.split(' ').map((name) => `resources/icons/${name}`),
  ...Object.values(achievements).flatMap(({ picture }) =>
    ['.jpg', '-g.jpg'].map((end) => `resources/images/achiev/${picture}${end}`),
  ),
];

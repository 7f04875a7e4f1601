/*
 * Builds the drawing rows for square seat tiles of 32 units and gathers them in one object, which
 * `satisfies` checks against IconRows while keeping its exact keys. Coloured tiles go through
 * `tile`, which lists the rounded background ahead of the marks, and `white` shapes each of those
 * marks. The unavailable and unselected tiles are written out in full, since their parts hold
 * pairs of colours that the fixed white can't give.
 */
import type { Colour, Part, Place } from '../drawing/drawing';
import { core } from '../outlines/core';
import { travel } from '../outlines/systemTravel';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';

/**
 * Two legend tiles and one number tile share this value, so a change here keeps the legend and the
 * numbers alike.
 */
const summit = '#5215FC';
const summitLight = '#E05F0A';
const zqPlus = '#035CF7';
/**
 * Backs both the preferred legend tile and the classic number tile, so recolouring one recolours
 * the other.
 */
const classic = '#017197';

/** White on the colour of its kind of seat, in both themes. */
const tile = (colour: Colour, ...parts: Part[]): IconRow => ({
  size: [32, 32],
  parts: [{ rect: [0, 0, 32, 32, 4], fill: colour }, ...parts],
});

/**
 * Without a place the part still has an `at` key, set to undefined, as for the passenger on the
 * zqplus tile.
 */
const white = (path: string, at?: Place): Part => ({ path, fill: '#FFFFFF', at });

/** The label is a picture: every seat of the legend is 3A. */
const number = (colour: Colour) => tile(colour, white(travel.seat3A));

/** The kinds of seat, as the legend of a seat map shows them. */
export const SystemSeatIcons = {
  SystemSeatsLegendsummit32: tile(
    summit,
    white(travel.passenger, { scale: 33 / 31, move: [-0.9, -1.1] }),
    white(trip.crown, { scale: 0.36, move: [16.6, 6.8] }),
  ),
  SystemSeatsLegendsummitone32: tile(summit, {
    group: [
      white(travel.passenger, { scale: 33 / 32, move: [-5.4, -5.5] }),
      white(trip.gem, { scale: 0.38, move: [11.2, 2.4] }),
    ],
    transform: 'translate(5 5)',
  }),
  SystemSeatsLegendsummitlight32: tile(summitLight, {
    group: [
      white(travel.passenger, { move: [-4, -4] }),
      white(trip.starSolid, { scale: 0.36, move: [11.6, 2.7] }),
    ],
    transform: 'translate(5 5)',
  }),
  SystemSeatsLegendzqplus32: tile(
    zqPlus,
    white(travel.passenger),
    white(core.plus16, { scale: 0.85, move: [14, 5.2] }),
  ),
  SystemSeatsLegendpreferred32: tile(
    classic,
    white(travel.passenger),
    white(core.check16, { scale: 0.75, move: [14.8, 6] }),
  ),
  SystemSeatsLegendunavailable32: {
    size: [32, 32],
    parts: [
      { rect: [0, 0, 32, 32, 4], fill: ['#81859E', '#676D8D'] },
      { path: core.cross, fill: ['#FFFFFF', '#020C41'], at: { move: [4, 4] } },
    ],
  },
  SystemSeatsUnselectednumber32: {
    size: [32, 32],
    parts: [
      { rect: [0.5, 0.5, 31, 31, 3.5], stroke: ['#81859E', '#979BB1'] },
      { rect: [11.0665, 15.704, 9.876, 0.768], fill: ['#FFFFFF', '#676D8D'] },
    ],
  },
  SystemSeatsSummitnumber32: number(summit),
  SystemSeatsSummitlightnumber32: number(summitLight),
  SystemSeatsNonrevenuenumber32: number('#0000E3'),
  SystemSeatsZqplusnumber32: number(zqPlus),
  SystemSeatsClassicnumber32: number(classic),
} satisfies IconRows;

/*
 * Holds the word lists from which simulated clubs get their names and mottos, and finds the right
 * set for a country. Comma-separated texts become lists once, when the module loads, and a map
 * then ties each country to its set. The English-speaking countries share one set, and a country
 * without an entry falls back to invented words that suit no place in particular. In naming.ts,
 * drawClubName puts a town into a name pattern, while drawMotto joins a cheer to a motto. A new
 * founding country needs just an entry in FOUNDERS, since both the exported list and the map are
 * built from it.
 */
import { list } from './words';

/** How simulated clubs are called where they come from. The towns are made up, so that no real club has its name here. */

export interface ClubWords {
  /**
   * Must not be empty, and neither must the names: drawClubName builds its choices from every
   * pairing, and with none it would number an undefined name. The 18 towns and 6 patterns of
   * Argentina give 108 names before a number has to be added, as in "Atlético Rosaleda 2".
   */
  towns: string[];
  /** With the town in place of the star. */
  names: string[];
  /**
   * Each is a whole exclamation with its own punctuation, because drawMotto puts it before or
   * after a motto with just a blank between. Neighbours may share a cheer, as only the motto is
   * compared with their descriptions.
   */
  cheers: string[];
}

/**
 * The order of the parameters is not that of the interface, and all three are plain strings, so
 * the compiler would not notice two that are swapped. A star in the wrong list would then end up
 * in a motto, or a town would be used as a pattern. Commas part the entries, so no cheer can
 * contain one.
 */
const words = (cheers: string, names: string, towns: string): ClubWords => ({
  towns: list(towns),
  names: list(names),
  cheers: list(cheers),
});

/** Those that have clubs from the start. */
const FOUNDERS = {
  Argentina: words(
    '¡Dale campeón!, ¡Aguante!, ¡Vamos todos!',
    'Atlético *, Deportivo *, Juventud *, Sportivo *, * Unidos, Central *',
    `Rosaleda, Pampalta, Riosol, Ceibalia, Quebralta, Trigalia, Molinaria, Puntasur, Yerbalta, Calafría, Montelar,
    Solaria, Valdeoro, Lomagris, Aguaplata, Tresolmos, Gaucheral, Ombular`,
  ),
  Belgium: words(
    'Allez allez!, Kom op!, Allemaal samen!',
    'KV *, RC *, Racing *, Royal *, * Sport, RFC *',
    `Ardenpont, Brabelle, Houtvelde, Klaverdam, Leiebrug, Maasdorp, Roodhove, Sambreval, Vlasbeke, Waterlinde, Zandhille,
    Fagnelle, Witteheide, Duinkapel, Ourvallon, Molenrijk, Bosrivaux, Kersenloo`,
  ),
  Brazil: words(
    'Vamos lá!, Bora jogar!, Pra cima!',
    'Esporte *, União *, Estrela *, * EC, * FC, * AC',
    `Serrazul, Palmarinho, Canaviana, Ipevale, Jacarama, Novaluz, Pedramar, Soliflor, Tucanova, Maralto, Mangabela,
    Rioflor, Araçuama, Guarabela, Morrolindo, Cacaubela, Praiamor, Cajuana`,
  ),
  Croatia: words(
    'Idemo!, Svi za jednog!, Do kraja!',
    'NK *, HNK *, Sloga *, Mladost *, Val *, Sokol *',
    `Kamenika, Lovorac, Morovac, Sinjava, Vjetrinac, Maslinar, Gradinar, Plavinka, Otokar, Ribarac, Suncograd, Lipovar,
    Vrelogor, Trešnjar, Borograd, Školjevac, Galebovac, Javorika`,
  ),
  Denmark: words(
    'Kom så!, Sammen vinder vi!, Giv den gas!',
    '* IF, * BK, * FC, BK *, * Fremad, * United',
    `Havnsted, Bøgelund, Klitby, Møllehøj, Nordvig, Engholm, Strandborg, Fyrbæk, Lyngø, Søndal, Kirkevang, Rughave,
    Skovminde, Tangby, Hedelund, Birkø, Vintersø, Ravnskær`,
  ),
  France: words(
    'Allez les amis !, Tous ensemble !, On ne lâche rien !',
    'AS *, FC *, US *, Stade *, Racing *, Olympique *',
    `Valcorre, Rivebelle, Clairvent, Bellechêne, Pontrive, Fontbleue, Marelune, Villardor, Charmelin, Aubrelle, Corvanne,
    Lavergris, Roquelune, Trémazur, Brumeval, Ormelle, Soulane, Montivert`,
  ),
  Germany: words(
    "Auf geht's!, Gemeinsam stark!, Alles geben!",
    'SV *, FC *, TSV *, Eintracht *, Fortuna *, VfL *',
    `Ahrenfurt, Birkenried, Grünhafen, Lindwerth, Nebelstein, Rosenfurt, Sonnfurt, Steinwalde, Tannbrück, Uferstedt,
    Wolkenberg, Kupferrode, Mühlhaven, Erlengrund, Ostermoor, Adlerbrück, Haselfurt, Silberried`,
  ),
  Hungary: words(
    'Hajrá!, Együtt győzünk!, Mindent bele!',
    '* FC, * SE, * AC, * TK, * Sport, * VSC',
    `Aranyvár, Kékhegy, Tiszafény, Dunaliget, Fehérkő, Napfalva, Rózsavár, Zöldliget, Ezüstó, Bükkszél, Szélhegy,
    Vörösdomb, Csillagvár, Hajnalvár, Tavirét, Gesztenyés, Sólyomkő, Mézeskút`,
  ),
  Italy: words(
    'Forza ragazzi!, Tutti insieme!, Non si molla mai!',
    'AC *, US *, * Calcio, Virtus *, Pro *, Libertas *',
    `Castelsole, Valdoro, Roccamare, Pontelume, Borgoverde, Sanvento, Campolupo, Rivadoro, Collebruno, Lagochiaro,
    Vignalta, Fontelieve, Serravento, Pietrablu, Casalfico, Portolume, Ulivara, Montebrezza`,
  ),
  Japan: words(
    'Ganbare!, Issho ni!, Ikuzo!',
    'FC *, SC *, * Blossoms, * Comets, * Falcons, * Waves',
    `Aonami, Kazemori, Hoshiura, Yukishiro, Tsukihama, Asahino, Kumogaoka, Umikaze, Harunami, Ishinami, Momosora, Kirinami,
    Natsuhama, Akehoshi, Sorahara, Shirokaze, Takehoshi, Kawasora`,
  ),
  Mexico: words(
    '¡Échale ganas!, ¡Arriba!, ¡Sí se puede!',
    'Coyotes *, Halcones *, Venados *, * FC, Real *, Club *',
    `Agavera, Cactalpa, Montelava, Solcalli, Xochimar, Terracota, Jacalito, Riocobre, Huizachal, Puertaluna, Cenotal,
    Tamarindal, Volcanera, Platanar, Barrancal, Obsidiana, Nopaltén, Colibral`,
  ),
  Netherlands: words(
    'Hup hup!, Samen sterk!, Zet hem op!',
    'FC *, SC *, VV *, * Boys, * United, SV *',
    `Waterhoorn, Molenhoorn, Tulpendam, Zeeheuvel, Rietmeer, Klompenburg, Duinhoven, Polderloo, Sluiskerk, Ganzewoud,
    Veerdam, Wilgenoord, Kaasmark, Hollebrug, Eikmonde, Lisserdam, Windrecht, Zwanenkreek`,
  ),
  Nigeria: words(
    'Oya!, Up we go!, No shaking!',
    '* Stars, * United, * Rovers, * Warriors, * Eagles, * Lions',
    `Olumola, Ikojare, Ugwulari, Benekwu, Osumare, Zankura, Dangoro, Efikare, Ogbaluna, Wukanje, Iremoyo, Kwarinde,
    Okitiru, Jolabari, Nsukolo, Egbarile, Tarabulu, Adunmare`,
  ),
  Poland: words(
    'Do boju!, Razem!, Gramy do końca!',
    'KS *, LKS *, Orzeł *, Sokół *, Gwiazda *, Piast *',
    `Lipograd, Modrzewin, Klonograd, Borowisko, Złotopole, Jarzębinek, Jodłogród, Dzikowar, Orlagóra, Srebrogród,
    Wichrowar, Bursztynów, Rybogród, Mgielnica, Makowar, Kwiatogród, Sosnolas, Miodobór`,
  ),
  Portugal: words(
    'Força!, Até ao fim!, Juntos!',
    'CD *, SC *, União *, GD *, * FC, Académico *',
    `Marvela, Vilaluz, Pinhalvo, Serradouro, Riomouro, Areiazul, Montelouro, Fontelva, Casalmar, Torremar, Amendoal,
    Salinares, Penhazul, Cortiçal, Ventomar, Faroluz, Aldenova, Pedralua`,
  ),
  Romania: words(
    'Hai băieți!, Împreună!, Până la capăt!',
    'FC *, CS *, AS *, Unirea *, Viitorul *, Progresul *',
    `Izvorata, Codrulung, Lunalba, Crângoara, Muntenar, Poienalba, Râuverde, Brădoaia, Zorimar, Soarelung, Vulturar,
    Cerbulet, Plopiana, Florimunt, Stejărel, Măgurica, Argintara, Viscolar`,
  ),
  Spain: words(
    '¡Vamos!, ¡A por ellos!, ¡Hasta el final!',
    'CD *, UD *, * CF, Racing *, Unión *, Cultural *',
    `Almoreda, Montesol, Castroluna, Villarosal, Puentenara, Calavento, Naranjera, Sierralta, Fuentemora, Marismar,
    Campolivo, Alcazuela, Robledora, Playalta, Encinera, Molinalba, Faroblanco, Peñaclara`,
  ),
  Sweden: words(
    'Heja!, Tillsammans!, Kämpa på!',
    '* IF, * BK, * FF, IFK *, IK *, * United',
    `Björkhamn, Älvmark, Norrholm, Snöberga, Lingonby, Fjällånga, Silverå, Havsbro, Skogsklev, Rensele, Åsklinge, Sundhult,
    Kvarnås, Isholm, Lommarö, Gullsele, Blåklint, Vinterö`,
  ),
};

/**
 * In the order in which they are written above, as object keys that are not numbers keep it. The
 * English-speaking countries are missing here although they have words of their own.
 */
export const FOUNDING_COUNTRIES = Object.keys(FOUNDERS);

/**
 * One object for six countries, with 24 towns and 7 patterns, so 168 names between them. Towns are
 * ranked by their use among all teams, so one that is taken in Canada moves back for Ireland as
 * well. From the 25th club on, a town has to come again with another pattern, such as "Ashford
 * City" beside "Ashford Rovers".
 */
const ENGLISH = words(
  'Come on!, All together!, Never give up!',
  '* Athletic, * City, * Rangers, * Rovers, * Town, * United, * Wolves',
  `Ashford, Bayside, Brookvale, Cedarton, Coralhead, Eastgate, Elmwood, Foxhill, Granite Bay, Harbourne, Highmoor,
  Ironbridge, Kingsway, Lakeside, Mapleton, Northend, Oakridge, Redcliff, Riverton, Silverbay, Stonefield, Sunvale,
  Westport, Willowby`,
);
/**
 * None of these may also stand in FOUNDERS: they enter the map later, and the later entry for a
 * key replaces the earlier one.
 */
const ENGLISH_SPEAKING = ['Australia', 'Canada', 'Ireland', 'New Zealand', 'United Kingdom', 'United States'];

/** They go with any flag, and there are enough for several countries. */
const ELSEWHERE: ClubWords = {
  cheers: list("Let's go!, One for all!, To the end!"),
  names: list('FC *, SC *, * Stars, * United, Sporting *'),
  towns: list('Alt, Bel, Cal, Fen, Lun, Mir, Nev, Ost, Riv, Sol, Tor, Val').flatMap((start) =>
    list('ara, enta, essa, imar, oria, unda').map((end) => start + end),
  ),
};

/** Clients name the countries, so a map looks them up. */
const WORDS = new Map<string, ClubWords>([
  ...Object.entries(FOUNDERS),
  ...ENGLISH_SPEAKING.map((country) => [country, ENGLISH] as const),
]);

/**
 * The match is exact, so "brazil" gets the words for elsewhere, which offer 72 towns (12
 * beginnings with 6 endings, like "Altara") and 5 patterns. The result is the shared object
 * itself: whoever sorted or changed its lists in place would do so for every later caller.
 */
export const clubWordsOf = (country: string): ClubWords => WORDS.get(country) ?? ELSEWHERE;

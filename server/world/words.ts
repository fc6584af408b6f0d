/** What simulated teams and players are called, and what they say. */

/** Words that are written with commas between them. */
export const list = (text: string) => text.split(/\s*,\s*/);

/**
 * The cut takes the white space round each comma with it, so the line breaks and indents of this
 * literal never get into a name: the end of the first line and the start of the second give plain
 * Finn and Goran. Nothing trims the two ends of the text, which is why it starts and ends right at
 * the backticks. A comma after Zoltan would add an empty name.
 */
export const MENS_NAMES = list(`Alex, Anton, Ben, Bilal, Bruno, Carlos, Cem, Dani, Dario, Diego, Emil, Enzo, Femi, Finn,
  Goran, Henrik, Hugo, Ivan, Jamal, Jonas, Kai, Kenji, Kofi, Lars, Luca, Malik, Mateo, Milan, Nico, Noah, Omar, Oskar,
  Pablo, Rafa, Rui, Sami, Sven, Tariq, Theo, Tomas, Viktor, Yusuf, Zoltan`);
/**
 * A name has to be one capital followed by plain letters from a to z, because `isWomansName` reads
 * just that much of a player's name and looks it up here. A hyphen or an accent would cut it
 * short, and it would not be found. No name is in both lists, or its men would count as women.
 * Whole names are compared, so Milan is not taken for Mila.
 */
export const WOMENS_NAMES = list(`Aiko, Aisha, Alba, Amara, Bianca, Carla, Chika, Clara, Dora, Elif, Emma, Freya, Greta,
  Hana, Ines, Jana, Leila, Lena, Lucia, Maja, Marta, Mila, Nadia, Nina, Noor, Olga, Petra, Rosa, Selma, Sofia, Vera, Wanda,
  Yuki, Zara`);
/**
 * The 43 men are at the indexes 0 to 42, the 34 women at 43 to 76.
 */
export const FIRST_NAMES = [...MENS_NAMES, ...WOMENS_NAMES];

/** Also tells with an ending, as in "RosaFC". */
export const isWomansName = (name: string) => WOMENS_NAMES.includes(/^[A-Z][a-z]+/.exec(name)?.[0] ?? '');

/**
 * None of these starts with a small letter, and that shows `isWomansName` where the first name
 * stops: Rosa7 and RosaFC both give Rosa, while an ending "fc" would give Rosafc, which is in no
 * list.
 */
export const NAME_ENDINGS = ['', '', '7', '9', '10', '11', '23', '88', 'Ace', 'Boots', 'FC', 'Goal', 'Jr', 'Pro'];

/** More than there are teams in a league or a country, so that no list of teams repeats one. */
export const MOTTOS = [
  'Friendly club, everybody plays.',
  'We play every day and aim for the top league.',
  'Pass first, shoot later.',
  'Good mood, good goals.',
  'Active players wanted for the title race.',
  'One team, one dream.',
  'Beginners welcome, we have all been one.',
  'Old friends, new boots.',
  'We share our presents and our cups.',
  'Small town, big goals.',
  'Defend as one, celebrate as one.',
  'Nobody shoots alone here.',
  'Ninety minutes are never enough for us.',
  'Evening players, early champions.',
  'Bring your gloves, we bring the goals.',
  'We lose with a smile and win with a song.',
  'A quiet chat and a loud stand.',
  'Last minute, first place.',
  'Young legs and a wise captain.',
  'The cup is on our list this season.',
  'Every metre counts, and every player.',
  'Play when you can, that is all we ask.',
  'Our keeper makes the coffee.',
  'We came for the ball and stayed for the team.',
  'Come for the goals, stay for the jokes.',
  'Muddy knees, happy faces.',
  'We train in the rain and shine in the cup.',
  'No big names, only good friends.',
  'Our bench is the loudest in the league.',
  'Five passes, one goal, lots of noise.',
  'First we play, then we eat.',
  'The ball is round, and so is our coach.',
  'We have never missed a kick-off.',
  'Fast feet and cool heads.',
  "Every shot is somebody's first goal.",
  'Looking for a left foot. Any left foot.',
  'Grandmothers in the stand, heroes on the pitch.',
  'We keep the ball and share the glory.',
  'Today the league, tomorrow the world.',
  'Bring a friend, or bring two.',
  'Half-time talks are our strength.',
  'Nobody leaves before the final whistle.',
  'We run for each other.',
  'The table looks best from the top.',
  'Two goals down is where the fun begins.',
  'We greet everybody and tackle nearly everybody.',
  'Calm at the back, wild at the front.',
  'New faces welcome, new goals too.',
  'A team for early birds and night owls.',
  'Our trophies need company.',
  'Give us the ball and some space.',
  'Win or lose, see you tomorrow.',
];

/** True at any time: nobody looks at the match before he speaks. */
export const CHAT_LINES = [
  'Good game, everyone!',
  'Who is in for the next match?',
  'Save some energy for the last minutes.',
  'I could watch our goals all day.',
  'Every shot fills our goal bar, keep shooting!',
  'Thanks for the present!',
  'We can still win this league.',
  'Back in five minutes, hold the line.',
  'Their keepers always have a great day against me...',
  'Come on, team!',
];

/**
 * These address the whole team, unlike many of the chat lines. The one about presents states a
 * rule of the game, that sending them is free, and has to change with it.
 */
export const CAPTAIN_LINES = [
  'Everyone on the pitch for the next kick-off, please!',
  'Save some energy for the second half. That is where we win it.',
  'Proud of this team. Keep those goals coming!',
  'Remember to send each other presents: they cost you nothing.',
  'Keep your gloves on, they will be shooting at us today.',
];

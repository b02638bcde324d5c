/** Common names in this country, without those that are also words about care or danger. */
export const commonNames = `
  Abdullah Adams Aguilar Aguirre Ahmed Alexander Ali Allen Alvarado Alvarez Andersen Anderson Armstrong Arnold Avila Ayala Bailey Barnes
  Begum Bennett Boyd Bradley Brooks Bryant Butler Byrne Cabrera Campbell Campos Carlson Carpenter Carr Carroll Carter Castillo Castro
  Chan Chang Chapman Chavez Chen Cheng Choi Chowdhury Chung Clark Cohen Coleman Collins Contreras Cooper Cortez Cox Crawford Cruz Cunningham
  Daniels Davis Delgado Diaz Dixon Dominguez Duncan Dunn Edwards Elliott Ellis Espinoza Estrada Evans Ferguson Fernandez Figueroa Fisher
  Flores Ford Foster Fox Franklin Freeman Fuentes Fuller Gallagher Garcia Gardner Garza George Gibson Gill Gomez Gonzales Gonzalez Gordon
  Graham Grant Greene Griffin Guerrero Gupta Gutierrez Guzman Hamilton Hansen Harper Harris Harrison Hawkins Henderson Hernandez Herrera
  Hicks Holmes Howard Hudson Hughes Hussain Hussein Jackson Jacobs Jenkins Jensen Jimenez Johnson Johnston Jones Jordan Juarez Kaur Kelley
  Kelly Kennedy Khan Kim Kumar Larson Lawson Lee Leon Lewis Li Lin Liu Lopez Lynch Marshall Martinez Mason Matthews Maldonado Medina
  Mejia Mendez Mendoza Meyer Miller Mills Miranda Mitchell Mohamed Mohammed Molina Morales Moreno Morgan Morris Munoz Murphy Murray Myers
  Navarro Nelson Newman Nichols Nunez Oconnor Olson Ortiz Owens Pacheco Padilla Palmer Park Parker Patel Patterson Payne Perez Perkins
  Perry Peters Peterson Phillips Pierce Porter Powell Ramirez Ramos Reed Reyes Reynolds Rhodes Rice Richards Richardson Riley Rios Rivera
  Roberts Robertson Robinson Rodriguez Rogers Rojas Romero Ross Ruiz Russell Ryan Salazar Sanchez Sanders Sandoval Santiago Santos Schmidt
  Schneider Schultz Shah Sharma Shaw Silva Simmons Simpson Singh Smith Snyder Soto Spencer Stephens Stevens Stewart Stone Suarez Sullivan
  Taylor Thomas Thompson Torres Tucker Turner Vargas Vasquez Vazquez Vega Velasquez Wagner Walker Wallace Wang Warren Washington Watkins
  Watson Weaver Webb Weber Wells West Wheeler Williams Williamson Willis Wilson Wong Wood Woods Wright Wu Xu Yang Yu Zhang Zhu
  Aaron Abigail Alejandra Alejandro Alicia Amanda Amy Ana Andrea Andrew Angela Anna Anthony Antonio Barbara Benjamin Betty Brandon Brenda
  Brian Carlos Carol Caroline Catherine Charles Charlotte Christina Christopher Claudia Cynthia David Deborah Dennis Diana Donald Donna
  Dorothy Edward Elizabeth Emma Eric Eva Fatima Francisco Gabriel Gabriela Gary Gloria Gregory Guadalupe Heather Helen Isabel Isabella Jacob
  Jaime James Janet Jason Jeffrey Jennifer Jessica Joan Jorge Jose Joseph Joshua Juan Juana Julia Julie Karen Katherine Kathleen Kenneth
  Kevin Kimberly Larry Laura Linda Lisa Luis Luisa Manuel Marcos Margaret Margarita Maria Mariana Marilyn Mark Martha Mary Matthew Melissa
  Michael Michelle Miguel Mohammad Monica Nancy Nicholas Nicole Olivia Oscar Pamela Patricia Patrick Pedro Rachel Raymond Rebecca Ricardo
  Richard Robert Roberto Ronald Ruth Samantha Samuel Sandra Sara Sarah Scott Sergio Sharon Silvia Sophia Stephanie Stephen Steven Susan Teresa
  Theresa Timothy Tyler Valeria Vanessa Veronica Victor Victoria Vincent Violet Virginia William Yolanda Zachary
`;

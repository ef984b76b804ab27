character 98 Inés
retells 3
